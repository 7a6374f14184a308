import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { SwitchItemStyles } from '@/components/choice/SwitchItemStyles'
import { SwitchRow } from '@/components/choice/SwitchRow'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { changeRecord, watchRecord } from '@/core/store/sharedRecord'
import { LinkRow } from '@/page/profile/settings/LinkRow'
import { NicknameDialog } from '@/page/profile/settings/NicknameDialog'
import { withNickname } from '@/page/profile/settings/nameRules'
import { editUserName, type NameInfo } from '@/page/profile/settings/privacyApi'
import { settingsChanged } from '@/page/profile/settings/settingsChanged'

interface Props {
  names: NameInfo
  /** The nickname has a row of its own. */
  showNickname?: boolean
  onSwitch?: (isOn: boolean) => void
  /** A nickname was saved. */
  onNickname?: (wasProtected: boolean) => void
}

type Names = Required<Pick<NameInfo, 'mask_realname' | 'profile_nickname'>>

/** Whether others see a nickname in the place of the name. */
export const NameProtection = observer(function NameProtection({ names, showNickname, onSwitch, onNickname }: Props) {
  const { mask_realname, profile_nickname = '', sus_name } = watchRecord(names)
  const [isNaming, setNaming] = useState(false)
  const isOn = mask_realname === 1

  /** Shown here at once, however long the news travels. */
  const save = async (change: Names) => {
    const { mask_realname, profile_nickname } = change
    await editUserName({ mask_realname, profile_nickname })
    changeRecord(names, () => Object.assign(names, change))
    settingsChanged.send({ mask_realname, profile_nickname })
  }
  const { send } = useSending(async () => {
    onSwitch?.(!isOn)
    if (sus_name) return toast('之前提交的昵称审核中，请耐心等待结果')
    if (!profile_nickname && !isOn) return setNaming(true)
    await save({ mask_realname: isOn ? 0 : 1, profile_nickname })
  })
  const saveNickname = async (nickname: string) => {
    await save(withNickname(names, nickname, true))
    onNickname?.(isOn)
  }
  return (
    <>
      <SwitchRow title="实名保护" desc="他人看到的是你的昵称，不是姓名" isOn={isOn} onPress={send} />
      {showNickname && isOn ? (
        <>
          <SwitchItemStyles.Line />
          <LinkRow
            title="昵称"
            value={sus_name ? `${sus_name}（审核中）` : profile_nickname}
            onPress={() => setNaming(true)}
          />
        </>
      ) : null}
      <NicknameDialog
        visible={isNaming}
        nickname={profile_nickname}
        onClose={() => setNaming(false)}
        onSave={saveNickname}
      />
    </>
  )
})
