/*
 * Shows a form for a title, a cover and a description and publishes it in a circle, either as an
 * object under an existing theme or as a new theme. The subjectId from the route decides which,
 * and with it the wording, the header and the news that follows. useForm holds what the member
 * enters; its save hands the values and the route's ids to publishScoreContent, and onSaved tells
 * the lists before the page goes back.
 */
import { ScrollView } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import { useForm } from '@/core/form/useForm'
import { useLeave } from '@/core/form/useLeave'
import { readJson } from '@/core/host/Json'
import { loading } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { publishScoreContent } from '@/page/content/anonymous/scoring/publishScoreContent'
import { ScoreContentInput, type ScoreText } from '@/page/content/anonymous/scoring/ScoreContentInput'
import { SubjectHeader } from '@/page/content/anonymous/scoring/SubjectHeader'
import { tellObjectAdded } from '@/page/content/anonymous/scoring/scoringNews'
import { useOwnNickname } from '@/page/content/gossip/useOwnNickname'
import { broadcastCircleGossipPublished } from '@/page/content/publish/queue/broadcastCircleGossipPublished'

/**
 * The cover travels as JSON text, so it has to pass through readJson before SubjectHeader can use
 * it.
 */
const route = record({
  subjectId: words,
  subjectTitle: words,
  subjectCover: words,
  webcid: words,
  fr: words,
  publish_react_id: words,
})

const { Fields, Foot, Note } = makeParts(tokens => ({
  Fields: part(ScrollView, { flex: 1 }),
  Foot: view({
    paddingTop: 12,
    paddingHorizontal: 16,
    paddingBottom: PADDING_BOTTOM || 12,
    backgroundColor: tokens['bg-card'],
  }),
  Note: text({ marginBottom: 8, fontSize: 12, textAlign: 'center', color: tokens['common-secondary'] }),
}))

/**
 * There is no cover here, so the check reports one as missing until the member picks a picture.
 */
const blank: ScoreText = { title: '', description: '' }

/** Adds something to score under the theme in the route. Without one it is a new theme. */
export default function ScoringObjectPublish() {
  const context = usePageContext()
  const { react_id } = context
  const { subjectId, subjectTitle = '', subjectCover, webcid, fr, publish_react_id = '' } = useRoute(route)
  // This must follow the same test as the branch in onSaved: publishScoreContent answers undefined
  // for an object without a subjectId.
  const type = subjectId ? 'object' : 'subject'
  const name = subjectId ? '评分对象' : '评分主题'

  const { values, errors, isChanged, isSending, set, submit } = useForm({
    initial: blank,
    // A title of three spaces trims to nothing and gets an error. publishScoreContent would let it
    // through, as it tests the title untrimmed.
    check: ({ title, cover }) => ({
      title: title.trim() ? undefined : `请填写${name}名称`,
      cover: cover ? undefined : '请选择封面',
    }),
    // The circle and the theme come from the route, not from the form. Without a webcid nothing is
    // uploaded and the answer is undefined, which onSaved turns into a toast while the page stays
    // open.
    save: ({ title, description, cover }) =>
      loading('发布中', publishScoreContent({ context, title, cover, description, webcid, type, subjectId, fr })),
    onSaved(published) {
      if (!published) return toast('出现错误，请重新尝试')
      // The id is that of the theme, and the new post goes beside it. Listeners find the card by
      // this id and put the post first on it. A new theme has no card yet, so it is announced with
      // the publish_react_id of the route instead.
      if (subjectId) tellObjectAdded({ id: subjectId, scoring_object: published.gossip })
      else broadcastCircleGossipPublished(published, publish_react_id)
      goBack(react_id, 0, '发布成功')
    },
  })
  const leave = useLeave(isChanged)
  const nickname = useOwnNickname()

  return (
    <Page CustomTitleBar={<TitleBar title={`添加${name}`} leftComponent={<BackButton onPress={leave} />} />}>
      <Fields keyboardShouldPersistTaps="handled">
        {subjectId ? <SubjectHeader title={subjectTitle} cover={readJson(subjectCover, {})} /> : null}
        <ScoreContentInput name={name} values={values} errors={errors} onChange={set} />
      </Fields>
      <Foot>
        <Note>以“{nickname}”发布</Note>
        <Button type="button_xl_block_blue_round" sending={isSending} onClick={submit}>
          发布
        </Button>
      </Foot>
    </Page>
  )
}
