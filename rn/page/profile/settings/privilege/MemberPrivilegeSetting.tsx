/*
 * Draws the settings page for membership privileges from the static lists in `privileges`, with
 * the state of the switches loaded as one shared record. The data goes down from the page through
 * Group to Entry, which watches the record and draws either a switch, saved through its entry in
 * settingCourses, or a link. The links lead to the tips editor or, after the member's profile has
 * been fetched, to the choice of a skin.
 */
import { observer } from 'mobx-react-lite'
import { Fragment } from 'react'
import { SwitchItem } from '@/components/choice/SwitchItem'
import { SwitchItemStyles } from '@/components/choice/SwitchItemStyles'
import { IconPicture } from '@/components/icon/IconPicture'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { useRecord } from '@/core/list/useRecord'
import { showProgressWhenSlow } from '@/core/message/progress'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { fetchProfileData } from '@/page/person/data/fetchProfileData'
import { isOn, settingCourses } from '@/page/person/settings/settingCourses'
import { type ChangedSettings, followSettings } from '@/page/person/settings/settingsChanged'
import { fetchAnonymousVisit, fetchOpenlinkStatus, fetchUserConfig } from '@/page/person/settings/userConfig'
import { Profile_open } from '@/page/profile/open/Profile_open'
import { LinkRow } from '@/page/profile/settings/LinkRow'
import { categories, groups, type PrivilegeSettingItem } from '@/page/profile/settings/privilege/privileges'
import { GoldGroupPageStyles } from '@/styles/member/GoldGroupPageStyles'
import { memberColor } from '@/styles/member/memberColor'

const { HeaderContainer, HeaderItem, HeaderItemText, GroupContainer, GroupTitle } = GoldGroupPageStyles
const { Content, Sign } = makeParts((_tokens, isDark) => ({
  Content: scrollView({ flex: 1, paddingTop: 20, paddingHorizontal: 12, paddingBottom: 24 }),
  Sign: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: 45,
    height: 45,
    marginBottom: 8,
    borderRadius: 22.5,
    backgroundColor: isDark ? 'rgba(237, 205, 159, 0.16)' : memberColor.cream,
  }),
}))

/** One that does not come leaves its switch without a state, which a tap asks for again. */
const orUnknown = <Value,>(answer: Promise<Value>) => answer.catch(() => undefined)

async function fetchPrivileges(): Promise<ChangedSettings> {
  // Only a failure of the config rejects the whole load, since the other two are caught and come
  // out as undefined. All three start at once, so the wait is that of the slowest.
  const [config, anonymous_visit, openlink_status] = await Promise.all([
    fetchUserConfig(),
    orUnknown(fetchAnonymousVisit()),
    orUnknown(fetchOpenlinkStatus()),
  ])
  // A field that the config leaves out counts as off, so a reply with just `no_mb_search: 1` gives
  // 0, 0 and 1. The two fetched alone get no such default: undefined there means unknown, not off.
  const { hide_online_time = 0, show_online_time = 0, no_mb_search = 0 } = config
  return { hide_online_time, show_online_time, no_mb_search, anonymous_visit, openlink_status }
}

const unknown: ChangedSettings = {}

/** What a membership lets the member choose about the own page, what others see, and who may write. */
export default function MemberPrivilegeSetting() {
  const { isDark } = useTheme()
  const privileges = useRecord({ fetcher: fetchPrivileges, follow: followSettings })
  return (
    <Page pageTitle="特权设置">
      <Content>
        <HeaderContainer style={{ paddingHorizontal: 24 }}>
          {categories.map(({ icon, text }) => (
            <HeaderItem key={text}>
              <Sign>
                <IconPicture kind={icon} size={22} color={isDark ? memberColor.champagne : memberColor.gold} />
              </Sign>
              <HeaderItemText numberOfLines={1}>{text}</HeaderItemText>
            </HeaderItem>
          ))}
        </HeaderContainer>
        <RecordLoader record={privileges} placeOf={unknown}>
          {settings => groups.map(group => <Group key={group.title} {...group} settings={settings} />)}
        </RecordLoader>
      </Content>
    </Page>
  )
}

interface GroupProps {
  title: string
  items: readonly PrivilegeSettingItem[]
  settings: ChangedSettings
}

/**
 * Passes the record on without reading its fields, so it needs no observer. The keys require
 * `actionKey` to differ within a group.
 */
const Group = ({ title, items, settings }: GroupProps) => (
  <GroupContainer style={{ paddingHorizontal: 0, paddingBottom: 0 }}>
    <GroupTitle accessibilityRole="header" style={{ marginBottom: 4, marginHorizontal: 16, fontWeight: '600' }}>
      {title}
    </GroupTitle>
    {items.map((item, place) => (
      <Fragment key={item.actionKey}>
        {place > 0 ? <SwitchItemStyles.Line /> : null}
        <Entry item={item} settings={settings} />
      </Fragment>
    ))}
  </GroupContainer>
)

const Entry = observer(function Entry({ item, settings }: { item: PrivilegeSettingItem; settings: ChangedSettings }) {
  const page = usePageContext()
  // Read inside the observer, so a change to a watched field draws this entry again, without a new
  // load.
  const known = watchRecord(settings)
  // Stands above the branch on `type` because hooks must run in the same order on every render; a
  // switch entry leaves it unused.
  const open = useTapOnce(() => {
    ping(item.ping)
    // Any link key but this one goes to the skins, so a third link needs a branch of its own here.
    if (item.actionKey === 'one_centence') {
      openSchemaThrottle(page, screenRoute('EditTipsPage', { fr: 'member_privilege_setting' }))
    } else {
      // Nothing waits for the promise, and a failed fetch ends in the toast handler that
      // `chooseSkin` passes to `then`.
      void chooseSkin(page.auth_info.u)
    }
  })
  // The check narrows the item to a switch entry, whose key exists both in the settings and in
  // `settingCourses`.
  if (item.type === 'switch') {
    const { title, actionKey } = item
    return (
      <SwitchItem
        title={title}
        isOn={isOn(known[actionKey])}
        course={settingCourses[actionKey]}
        onSwitch={switch_status => ping(item.ping, { switch_status: Number(switch_status) })}
      />
    )
  }
  return <LinkRow title={item.title} onPress={open} />
})

/** The looks to choose from depend on the one that the member has. */
const chooseSkin = (u: string) =>
  openAfterAsking('skins', () => showProgressWhenSlow(fetchProfileData(u, u))).then(
    own => own && Profile_open.openChangeSkin(own),
    toast_error_handler,
  )
