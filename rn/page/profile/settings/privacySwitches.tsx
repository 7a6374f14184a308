import { SwitchItem } from '@/components/choice/SwitchItem'
import { saveSettings } from '@/page/profile/settings/saveSettings'

/** Whether the member cannot be found by the phone's number. */
export const NumberSwitch = ({ no_mb_search }: { no_mb_search?: number }) => (
  <SwitchItem
    title="不允许通过手机号搜索到我"
    isOn={no_mb_search === 1}
    onSave={isOn => saveSettings({ no_mb_search: isOn ? 1 : 0 })}
  />
)

interface ColleagueProps {
  rec_co_exco?: number
  onSwitch?: () => void
  onSaved?: (isOn: boolean) => void
}

/** Whether the member is kept from being shown to colleagues. */
export const ColleagueSwitch = ({ rec_co_exco, onSwitch, onSaved }: ColleagueProps) => (
  <SwitchItem
    title="不把我推荐给同事、前同事"
    isOn={rec_co_exco === 2}
    onSave={async isOn => {
      onSwitch?.()
      await saveSettings({ rec_co_exco: isOn ? 2 : 1 })
      onSaved?.(isOn)
    }}
  />
)
