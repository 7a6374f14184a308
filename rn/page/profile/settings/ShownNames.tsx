/*
 * Previews side by side the name that friends see and the name that everyone else sees. The names
 * come from the record that the caller passes, the avatar from the member's own info. As it
 * watches the record, a change made by NameProtection on the same object shows here without
 * loading again.
 */
import { observer } from 'mobx-react-lite'
import { Avatar } from '@/components/avatar/Avatar'
import { SwitchItemStyles } from '@/components/choice/SwitchItemStyles'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { vw375 } from '@/components/scale/design750'
import { useMyInfo } from '@/core/member/useMyInfo'
import { watchRecord } from '@/core/store/sharedRecord'
import type { NameInfo } from '@/page/person/settings/privacyApi'

const { Block, Sides, Side, Viewer, Name } = makeParts(tokens => ({
  Block: view({ height: vw375(258), padding: 16, gap: 12 }),
  Sides: view({ flex: 1, flexDirection: 'row', gap: 12 }),
  Side: view({
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: tokens['bg-page'],
  }),
  Viewer: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Name: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
}))

/** By which name friends know the member, and by which all others. */
export const ShownNames = observer(function ShownNames({ names }: { names: NameInfo }) {
  const own = useMyInfo('ShownNames')
  // The member's own info fills in when the record has no realname.
  const { realname = own.realname, mask_realname, profile_nickname } = watchRecord(names)
  // Others see the nickname only if mask_realname is exactly 1 and a nickname exists. With name A
  // and nickname B, a mask of 1 gives A and B, a mask of 0 gives A twice; so does a mask of 1
  // without a nickname.
  const sides = [
    { viewer: '好友看到的', name: realname },
    { viewer: '其他人看到的', name: (mask_realname === 1 && profile_nickname) || realname },
  ]
  return (
    <Block>
      <SwitchItemStyles.ItemTitle>我的名字</SwitchItemStyles.ItemTitle>
      <Sides>
        {sides.map(({ viewer, name }) => (
          <Side key={viewer}>
            <Viewer numberOfLines={1}>{viewer}</Viewer>
            <Avatar uri={own.avatar} size="xxl" shape="round" />
            <Name numberOfLines={1}>{name}</Name>
          </Side>
        ))}
      </Sides>
    </Block>
  )
})
