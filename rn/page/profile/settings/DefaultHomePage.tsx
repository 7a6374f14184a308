/*
 * Lets the member choose the tab that the app opens with. The page loads the config, and Options
 * shows the choices with a radio on the current one. A tap saves the choice first, then updates
 * the shared record, then broadcasts the new value, so the radio moves only after the server has
 * accepted it.
 */
import { observer } from 'mobx-react-lite'
import { Image } from 'react-native'
import { Radio } from '@/components/choice/Radio'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useTheme } from '@/components/theme/useTheme'
import { broadcastOf } from '@/core/events/broadcastOf'
import { useSending } from '@/core/form/useSending'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { changeRecord, watchRecord } from '@/core/store/sharedRecord'
import { ping } from '@/core/tracking/ping'
import { isSameId } from '@/core/util/isSameId'
import { saveSettings } from '@/page/person/settings/saveSettings'
import { followSettings } from '@/page/person/settings/settingsChanged'
import { fetchUserConfig, type UserConfig } from '@/page/person/settings/userConfig'
import {
  DEFAULT_HOME_OPTIONS_FALLBACK,
  DEFAULT_HOME_UPDATED_EVENT,
  HOME_OPTION_META_MAP,
} from '@/page/profile/settings/homeOptions'
import { SettingsSheetStyles } from '@/page/profile/settings/SettingsSheetStyles'

/**
 * Tells listeners elsewhere of the new tab; sent from Options after a save.
 */
const defaultHomeUpdated = broadcastOf<{ value: string }>({ action: DEFAULT_HOME_UPDATED_EVENT })

const { Container, Title, SettingRow, SettingLabel, Desc } = SettingsSheetStyles

/** With which tab the app begins. */
export default function DefaultHomePage() {
  const config = useRecord({ fetcher: fetchUserConfig, follow: followSettings })
  return (
    <Page pageTitle="默认首页">
      <RecordLoader record={config}>{loaded => <Options config={loaded} />}</RecordLoader>
    </Page>
  )
}

const Options = observer(function Options({ config }: { config: UserConfig }) {
  const { tokens } = useTheme()
  // A config without a chosen tab shows the recommended feed as selected. The default steps in for
  // undefined only, not for null.
  const { default_home_tab = HOME_OPTION_META_MAP.recommend_feed.value } = watchRecord(config)
  const { send } = useSending(async (value: string) => {
    ping('default_home_page.option.click', { value })
    // The order matters: if this rejects, the lines below do not run, so the record, the broadcast
    // and the message never claim a choice that was not saved.
    await saveSettings({ default_home_tab: value })
    // Changes the loaded object in place, through changeRecord, so that the components watching it
    // are redrawn.
    changeRecord(config, () => Object.assign(config, { default_home_tab: value }))
    defaultHomeUpdated.send({ value })
    toast('已设置，下次打开应用时生效')
  })
  // The choices come from a constant list, not from the config. The last row drops its border: of
  // three rows, at places 0, 1 and 2, only place 2 does.
  return (
    <Container>
      <Title>打开应用时先看</Title>
      <Desc>下次打开应用时生效</Desc>
      {DEFAULT_HOME_OPTIONS_FALLBACK.map(({ value, label, pic }, place, all) => (
        <SettingRow
          key={value}
          last={place === all.length - 1}
          accessibilityLabel={label}
          pressThrottle={500}
          onPress={() => send(value)}
        >
          <Image source={pic} tintColor={tokens['common-blue']} style={picture} />
          <SettingLabel style={words}>{label}</SettingLabel>
          <Radio selected={isSameId(default_home_tab, value)} />
        </SettingRow>
      ))}
    </Container>
  )
})

const picture = { width: 24, height: 24, marginRight: 12 } as const
const words = { flex: 1 } as const
