import { type ChangedSettings, settingsChanged } from '@/page/person/settings/settingsChanged'
import { updateUserConfig } from '@/page/person/settings/userConfig'

/** Saves them, and tells every page that shows them. */
export async function saveSettings(fields: ChangedSettings) {
  await updateUserConfig(fields)
  settingsChanged.send(fields)
}
