/*
 * Shows a short list of career news and opens the editor that fits the row the member taps. The
 * route supplies the person card and decides which rows appear. A tap runs the matching entry of
 * jumps with fields of the page and its route; unless that answers false, isLeaving is set, and an
 * effect closes this page after a delay, so that it goes from under the editor. The header's close
 * button takes a different way, through useLeave.
 */
import { useEffect, useState } from 'react'
import { ScrollView } from 'react-native'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { IconPicture } from '@/components/icon/IconPicture'
import type { IconKind } from '@/components/icon/iconPictures'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useLeave } from '@/core/form/useLeave'
import { useSending } from '@/core/form/useSending'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text as words } from '@/core/record/values'
import { pingEvent } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { type JumpType, jumps } from '@/page/profile/chain/update/jumps'
import { packed } from '@/page/profile/edit/profession/packed'
import { GuidePageHeader } from '@/page/profile/guideFrame/GuidePageHeader'
import { GuidePageStyles } from '@/page/profile/guideFrame/GuidePageStyles'

/**
 * uinfo and extendData are each read through packed with a nested record of their own; scene and
 * guideType are plain text that is handed on to jumps.
 */
const route = record({
  uinfo: packed(record({ realname: words, avatar: words, company: words, position: words })),
  extendData: packed(record({ is_student: flag })),
  scene: words,
  guideType: words,
})

interface Option {
  text: string
  icon: IconKind
  jumpType: JumpType
}

/**
 * The keys serve this page alone; jumpType is what selects the entry in jumps, and the two can
 * differ, as in changeWork with 'change_work'. satisfies checks each entry against Option yet
 * keeps the keys known, so a misspelt key in the lists below does not compile.
 */
const options = {
  goWork: { text: '我开始工作了', icon: 'building', jumpType: 'goWork' },
  goOnEducation: { text: '我在继续深造', icon: 'plus', jumpType: 'goOnEducation' },
  changeWork: { text: '我换了新工作', icon: 'exchange', jumpType: 'change_work' },
  upgrade: { text: '我升职了', icon: 'crown', jumpType: 'work_up' },
  newProject: { text: '我做了新项目', icon: 'tickBox', jumpType: 'new_project' },
} satisfies Record<string, Option>

/**
 * A student gets two rows, anyone else three. Without extendData is_student is undefined, so the
 * longer list is shown.
 */
const ofStudents = [options.goWork, options.goOnEducation]
const ofOthers = [options.changeWork, options.upgrade, options.newProject]

const pageEvent = 'profile_guide_about_page'
/** Until the editor has come over this page. */
const arrival = 500

const { Wrapper } = GuidePageStyles
const { Person, Lines, Company, Position, Rows, Row, Icon, Text } = makeParts((tokens, isDark) => ({
  Person: view({ flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingBottom: 28 }),
  Lines: view({ flex: 1, gap: 4 }),
  Company: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Position: text({ fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
  Rows: view({ gap: 12, paddingHorizontal: 20, paddingBottom: 32 }),
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    height: 64,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Icon: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    marginRight: 12,
    borderRadius: 8,
    backgroundColor: isDark ? tokens['common-blue-bg'] : '#E8EFFF',
  }),
  Text: text({ flex: 1, fontSize: 16, lineHeight: 22, color: tokens['common-primary'] }),
}))

/** Asks a member whose career has long stood still here what is new. */
export default function ExpUpdateGuide() {
  const page = usePageContext()
  const { tokens } = useTheme()
  // The empty default lets the next line destructure when the route brings no uinfo; its fields
  // are then undefined, and the header greets with a bare 'Hi'.
  const { uinfo = {}, extendData, scene, guideType } = useRoute(route)
  const { realname, avatar, company, position } = uinfo
  const ping = useEffectEvent((fields: object) => pingEvent(page, pageEvent, fields))
  // Runs on mount alone, so later renders send no further show event.
  useEffect(() => ping({ ping_type: 'show' }), [])

  const closeStep = useGuideStepClose({ event_name: pageEvent })
  const goAway = useLeave(false, { close: closeStep })
  const [isLeaving, leave] = useState(false)
  const close = useEffectEvent(() =>
    closeStep({ closeByDone: true, from: 'ExpUpdateGuide', notFinishCurrentStep: true }),
  )
  // Leaving is a state of its own so that the timer belongs to the page: if the page unmounts
  // first, the cleanup cancels the close.
  useEffect(() => {
    if (!isLeaving) return
    const closing = setTimeout(close, arrival)
    return () => clearTimeout(closing)
  }, [isLeaving])

  const { send: choose } = useSending(async ({ text, jumpType }: Option) => {
    // In the half second before the page closes its rows are still there; a second choice ends
    // here instead of opening another editor.
    if (isLeaving) return
    ping({ ping_type: 'click', buttonName: text })
    const opened = await jumps[jumpType]({
      react_id: page.react_id,
      auth_info: page.auth_info,
      scene,
      guideType,
      company,
    })
    // Compared with false itself, because a successful work_up ends without a return value and so
    // answers undefined. On false the page stays, and the member can choose again.
    if (opened !== false) leave(true)
  })
  return (
    <Page showTitleBar={false}>
      <Wrapper>
        <GuidePageHeader
          use6Style
          onClose={goAway}
          title={realname ? `Hi,${realname}` : 'Hi'}
          subTitle="好久没有更新你的职业动向，记录一下吧"
        />
        <ScrollView>
          {avatar || company || position ? (
            <Person>
              <ContactAvatar contact={{ name: realname, avatar }} avatar_size="xl" />
              <Lines>
                {company ? <Company numberOfLines={2}>{company}</Company> : null}
                {position ? <Position numberOfLines={2}>{position}</Position> : null}
              </Lines>
            </Person>
          ) : null}
          <Rows>
            {(extendData?.is_student ? ofStudents : ofOthers).map(option => (
              <Row key={option.jumpType} activeOpacity={0.6} onPress={() => choose(option)}>
                <Icon>
                  <IconPicture kind={option.icon} size={18} color={tokens['common-blue']} />
                </Icon>
                <Text numberOfLines={1}>{option.text}</Text>
                <IconPicture kind="right" size={14} color={tokens['common-tertiary']} />
              </Row>
            ))}
          </Rows>
        </ScrollView>
      </Wrapper>
    </Page>
  )
}
