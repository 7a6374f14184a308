/*
 * Switches between showing the member's name and a nickname to others, and lets them set that
 * nickname. Both ways, the switch and the dialog, end in take, which updates the shared record and
 * announces the change. Turning protection on needs a nickname, so without one the switch opens
 * the dialog, and saving there turns protection on as well.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { SwitchItemStyles } from '@/components/choice/SwitchItemStyles'
import { SwitchRow } from '@/components/choice/SwitchRow'
import { useSetting } from '@/core/form/useSetting'
import { toast } from '@/core/message/toast'
import { changeRecord, watchRecord } from '@/core/store/sharedRecord'
import { editUserName, getUserNameInfo, type NameInfo } from '@/page/person/settings/privacyApi'
import { isOn } from '@/page/person/settings/settingCourses'
import { type ChangedSettings, settingsChanged } from '@/page/person/settings/settingsChanged'
import { LinkRow } from '@/page/profile/settings/LinkRow'
import { NicknameDialog } from '@/page/profile/settings/NicknameDialog'

const title = '实名保护'

interface Props {
  names: NameInfo
  /** The nickname has a row of its own. */
  showNickname?: boolean
  onSwitch?: (isOn: boolean) => void
  /** A nickname was saved. */
  onNickname?: (wasProtected: boolean) => void
}

/** Whether others see a nickname in the place of the name. */
export const NameProtection = observer(function NameProtection({ names, showNickname, onSwitch, onNickname }: Props) {
  const { mask_realname, profile_nickname = '', sus_name } = watchRecord(names)
  const [isNaming, setNaming] = useState(false)

  /** Shown here at once, however long the news travels. */
  const take = (change: ChangedSettings) => {
    // The object is the caller's, so others that watch it, such as ShownNames on the privacy page,
    // follow along.
    changeRecord(names, () => Object.assign(names, change))
    settingsChanged.send(change)
  }
  // useSetting gets the three steps of a change: save sends it, ask reads the state back from the
  // server, and tell passes the outcome to take.
  const { value, wished, isAtWork, choose, retry } = useSetting(isOn(mask_realname), {
    title,
    save: isProtected => editUserName({ mask_realname: isProtected ? 1 : 0, profile_nickname }),
    ask: async () => isOn((await getUserNameInfo()).mask_realname),
    tell: isProtected => take({ mask_realname: isProtected ? 1 : 0 }),
  })
  const change = () => {
    // Reports the tap, not a change: it runs even when a review or a missing nickname stops the
    // switch below.
    onSwitch?.(!wished)
    if (sus_name) return toast('之前提交的昵称审核中，请耐心等待结果')
    if (!profile_nickname && !wished) return setNaming(true)
    choose(!wished)
  }
  // The names are read again whether or not the edit succeeded. After a failed edit the error
  // still goes on to the dialog, which stays open, and onNickname is not called.
  const saveNickname = async (nickname: string) => {
    try {
      await editUserName({ mask_realname: 1, profile_nickname: nickname })
    } finally {
      // It may be under review, or have arrived although no answer did.
      const { mask_realname, profile_nickname, sus_name = '' } = await getUserNameInfo()
      take({ mask_realname, profile_nickname, sus_name })
    }
    // value comes from the render that made this function, so it tells whether protection was on
    // before the save, even though take has run by now.
    onNickname?.(value === true)
  }
  return (
    <>
      <SwitchRow
        title={title}
        desc={sus_name ? `昵称“${sus_name}”审核中，他人还看不到它` : '他人看到的是你的昵称，不是姓名'}
        isOn={value}
        wished={isAtWork ? wished : undefined}
        isAsking={isAtWork}
        onPress={value === undefined ? retry : change}
      />
      {showNickname && value ? (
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
