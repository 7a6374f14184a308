/*
 * Shows the main settings page: switches on top, then links to further settings pages, then the
 * logout button and the version. The settings are loaded into one record, which Switches watches,
 * while the links and the logout need no loaded data and stand outside the loader. Each switch
 * takes its state from a field of that record and its way of saving from settingCourses under the
 * same name.
 */
import { observer } from 'mobx-react-lite'
import { Fragment } from 'react'
import { SwitchItem } from '@/components/choice/SwitchItem'
import { SwitchItemStyles } from '@/components/choice/SwitchItemStyles'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView } from '@/components/parts/Part'
import { KeltoNative } from '@/core/host/KeltoNative'
import { useRecord } from '@/core/list/useRecord'
import { showDialog } from '@/core/message/showDialog'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { isOn, settingCourses } from '@/page/person/settings/settingCourses'
import { followSettings } from '@/page/person/settings/settingsChanged'
import { ExitButtonStyles } from '@/page/profile/settings/ExitButtonStyles'
import { LinkRow } from '@/page/profile/settings/LinkRow'
import { type AccountSettingsRecord, loadAccountSettings } from '@/page/profile/settings/loadAccountSettings'
import { NumberSwitch } from '@/page/profile/settings/privacySwitches'
import { VersionLabel } from '@/page/profile/settings/VersionLabel'

/**
 * component serves both as React key and as the name given to screenRoute, so it must be unique
 * here and registered as a screen.
 */
const pages = [
  { title: '隐私设置', component: 'ProfilePrivacyPage' },
  { title: '访客设置', component: 'VisitorSettingsPage' },
  { title: '找到我的方式', component: 'ContactShield' },
  { title: '不看他的动态/岗谈', component: 'HiddenPostsPage' },
  { title: '默认首页', component: 'DefaultHomePage' },
]

/**
 * The literal types kept by "as const" let each name index both the record and settingCourses; a
 * name missing from either fails the type check.
 */
const switches = [
  { name: 'show_online_time', title: '查看他人活跃状态' },
  { name: 'hide_online_time', title: '隐藏活跃状态' },
  { name: 'anonymous_visit', title: '隐身访问他人主页' },
  { name: 'openlink_status', title: '允许他人免费极速联系我' },
] as const

/**
 * Kept outside the component, so that the loader is handed the same object on each render.
 */
const none: AccountSettingsRecord = {}

const { Content } = makeParts(() => ({ Content: scrollView({ flex: 1, paddingBottom: 72 }) }))
const { Main, Line } = SwitchItemStyles
const { Container, GroupContainer, ExitButton, ExitText } = ExitButtonStyles

/**
 * Logging out happens only from the second button; the first has no handler. Where the host offers
 * no logout, the optional call does nothing.
 */
const exit = () =>
  showDialog('退出登录', '确定退出当前账号吗？', [
    { text: '取消' },
    { text: '退出', onPress: () => KeltoNative.logout?.() },
  ])

export default function AccountSettings() {
  const page = usePageContext()
  const settings = useRecord({ fetcher: loadAccountSettings, follow: followSettings })
  return (
    <Page pageTitle="设置">
      <Content>
        <Main>
          <RecordLoader record={settings} placeOf={none}>
            {loaded => <Switches settings={loaded} />}
          </RecordLoader>
        </Main>
        <GroupContainer>
          {pages.map(({ title, component }, place) => (
            <Fragment key={component}>
              {place > 0 ? <Line /> : null}
              <LinkRow
                title={title}
                onPress={() => openSchemaThrottle(page, screenRoute(component, { from: 'setting' }))}
              />
            </Fragment>
          ))}
        </GroupContainer>
        <Container>
          <ExitButton pressThrottle={500} onPress={exit}>
            <ExitText>退出登录</ExitText>
          </ExitButton>
          <VersionLabel version={page.auth_info.version} />
        </Container>
      </Content>
    </Page>
  )
}

/**
 * Watches the record here rather than in the page, so that a changed setting redraws the switches
 * and not the links below. NumberSwitch comes first, which is why each mapped switch can draw its
 * line before itself without a check on its place.
 */
const Switches = observer(function Switches({ settings }: { settings: AccountSettingsRecord }) {
  const known = watchRecord(settings)
  return (
    <>
      <NumberSwitch no_mb_search={known.no_mb_search} />
      {switches.map(({ name, title }) => (
        <Fragment key={name}>
          <Line />
          <SwitchItem title={title} isOn={isOn(known[name])} course={settingCourses[name]} />
        </Fragment>
      ))}
    </>
  )
})
