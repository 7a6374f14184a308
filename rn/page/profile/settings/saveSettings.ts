import { type ChangedSettings, settingsChanged } from '@/page/profile/settings/settingsChanged'
import { updateUserConfig } from '@/page/profile/userConfig'

/** Saves them, and tells every page that shows them. */
export async function saveSettings(fields: ChangedSettings) {
  await updateUserConfig(fields)
  settingsChanged.send(fields)
}
