/*
 * Builds the entries for the picture, the name and the gender, which draw themselves through
 * `render`. Functions make them, so that a form can ask for the big look; the size reaches the
 * drawing only, while id and check stay the same.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { FormAvatar, hasPicture } from '@/page/profile/card/form/FormAvatar'
import { type FormItem, getForceRedStatus } from '@/page/profile/card/form/FormItem'
import { GenderButton } from '@/page/profile/card/form/GenderButton'
import { RealNameInput } from '@/page/profile/edit/RealNameInput'

// Who the member is: entries that draw themselves.

interface Look {
  size?: 'normal' | 'big'
}

const { Genders } = makeParts(() => ({
  Genders: view({ flexDirection: 'row', justifyContent: 'center', gap: 14, paddingVertical: 16 }, { big: { gap: 20 } }),
}))

export const avatarFormItem = ({ size }: Look = {}): FormItem => ({
  id: 'avatar',
  show_toast: true,
  validator: (_item, { userInfo }) => (hasPicture(userInfo) ? null : '请上传头像'),
  render: scope => <FormAvatar scope={scope} big={size === 'big'} />,
})

export const realnameFormItem = ({ size }: Look = {}): FormItem => ({
  id: 'realname',
  // The placeholder shows only while the name is empty: after a try to save it turns from 姓名 into
  // a red 请输入. `forceRed` covers the other case, a refused name that still equals the loaded one.
  render: scope => (
    <RealNameInput
      useSeconedPage
      big={size === 'big'}
      value={scope.userInfo.realname}
      placeholder={scope.saveClicked ? '请输入' : '姓名'}
      placeholderTextColor={scope.saveClicked ? '#FF4D3C' : undefined}
      forceRed={getForceRedStatus({ id: 'realname' }, scope)}
      pingPage={scope.pingPage}
      pingV2EventNamePre={scope.pingV2EventNamePre}
      req={scope.req}
      onChangeText={realname => scope.updateInfo({ realname })}
    />
  ),
})

/**
 * Both buttons read the same card, so choosing one takes the mark off the other.
 */
export const genderFormItem = ({ size }: Look = {}): FormItem => ({
  id: 'gender',
  show_toast: true,
  // A gender of 0 counts as not chosen, just as a missing one does.
  validator: (_item, { userInfo }) => (userInfo.gender ? null : '请选择性别'),
  render: scope => (
    <Genders big={size === 'big'} accessibilityRole="radiogroup">
      <GenderButton gender={1} scope={scope} big={size === 'big'} />
      <GenderButton gender={2} scope={scope} big={size === 'big'} />
    </Genders>
  ),
})

export const Avatar = avatarFormItem()
