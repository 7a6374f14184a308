/*
 * Draws one theme as a card: its title, a total score, the number of raters, the objects that came
 * with it, and buttons to see everything or to add an object. The figures are worked out from the
 * subject on each render, and the card keeps no state of its own. The store supplies the circle
 * and the publish type, which go on to the detail page, the object cards and useAddObject.
 */
import { memo } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import type { Theme } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { AddObjectButton } from '@/page/content/anonymous/scoring/AddObjectButton'
import { ScoringObjectCard } from '@/page/content/anonymous/scoring/ScoringObjectCard'
import type { ScoringSubjectListStore } from '@/page/content/anonymous/scoring/ScoringSubjectListStore'
import { ratersText, scoreText, totalScore } from '@/page/content/anonymous/scoring/scoreTexts'
import { useAddObject } from '@/page/content/anonymous/scoring/useAddObject'
import { openScoringGossipDetail } from '@/page/content/gossip/open/openGossipDetail'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Props {
  /**
   * Compared by reference in memo: a change has to arrive as a new record, as subjectChanges makes
   * it. A subject altered in place would leave the old card on screen.
   */
  subject: Gossip
  /** Says in which circle the card stands, and what the member may do there. */
  store: Pick<ScoringSubjectListStore, 'webcid' | 'publishType'>
  /** When it is not that of the page. */
  semanticTheme?: Theme
}

const { Card, Head, Title, Line, Total, Raters, All, AllText } = makeParts(tokens => ({
  Card: view({ padding: px2dpBy393(16), backgroundColor: tokens['bg-card'] }),
  Head: touchable({}),
  Title: text({
    marginBottom: px2dpBy393(16),
    fontSize: px2dpBy393(16),
    fontWeight: 'bold',
    color: tokens['common-primary'],
  }),
  Line: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 6 }),
  Total: text({ fontSize: 14, fontWeight: '600', color: tokens['common-blue'] }),
  Raters: text({ fontSize: px2dpBy393(12), color: tokens['common-tertiary'] }),
  All: touchable({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2, height: 40 }),
  AllText: text({ fontSize: 13, color: tokens['common-secondary'] }),
}))

/** A theme with some of what is scored under it. */
export const ScoringSubjectCard = memo(function ScoringSubjectCard({ subject, store, semanticTheme }: Props) {
  const context = usePageContext()
  const pageTheme = useTheme()
  // The provider below reaches only the children. This component stands outside it, so the arrow
  // takes its colour from this value and not from useTheme, which would give the page's theme.
  const theme = semanticTheme ?? pageTheme
  const { id: gid, egid, title, text, scoring_subject = {} } = subject
  // The count may be larger than the list, as a card can hold only some of its objects. Where it
  // is undefined the listed ones are counted: two objects without a count give 2, no objects give
  // 0. A count of 0 from the reply stands.
  const { scoring_objects: objects = [], objects_num = objects.length, interact_uv } = scoring_subject
  // Weighs only the objects on the card. A 5 from three raters and a 3 from one make (15 + 3) / 4
  // = 4.5. Without raters it is undefined, and the text for no score appears.
  const total = totalScore(subject)
  const addObject = useAddObject()
  // Shared by the head and the row at the bottom, so both lead to the same detail page, which is
  // handed the subject already loaded here.
  const open = useTapOnce(() =>
    openScoringGossipDetail({ context, gid, egid, webcid: store.webcid, fr: 'scoring_subject_list', data: subject }),
  )
  return (
    <ThemeContext value={theme}>
      <Card>
        <Head onPress={open}>
          <Title numberOfLines={2}>{title || text}</Title>
          <Line>
            <Total>{total ? `总评分 ${scoreText(total)}` : scoreText()}</Total>
            <Raters>{ratersText(interact_uv)}</Raters>
          </Line>
        </Head>
        {objects.map(object => (
          <ScoringObjectCard key={object.id} object={object} subjectId={gid} webcid={store.webcid} />
        ))}
        <All onPress={open}>
          <AllText>{objects_num > 0 ? `查看全部${objects_num}个评分对象` : '查看详情'}</AllText>
          <IconPicture kind="right" size={12} color={theme.tokens['common-secondary']} />
        </All>
        <AddObjectButton
          hasObjects={objects_num > 0}
          addScoreObject={() =>
            addObject(subject, {
              webcid: store.webcid,
              publishType: store.publishType,
              page_name: 'scoring_subject_list',
              fr: 'scoring_subject_list',
            })
          }
        />
      </Card>
    </ThemeContext>
  )
})
