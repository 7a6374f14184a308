/*
 * Shows the picture, the description, the tags and the recommendation switch of a member on one
 * page. Description and switch are changed here, through set. Tags and picture are changed on
 * pages of their own and come back as broadcasts: the tags by way of the form hook, the picture
 * into this page's own state. Saving sends description, tags and switch together; the picture is
 * not part of it.
 */
import { useState } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { SlideSwitch } from '@/components/choice/SlideSwitch'
import { TextRow } from '@/components/input/TextRow'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { useBroadcast } from '@/core/events/useBroadcast'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { InterestTagChip } from '@/page/profile/edit/soulmate/InterestTagChip'
import { SoulmateStep } from '@/page/profile/edit/soulmate/SoulmateStep'
import { hasEnoughTags, useSoulmateForm } from '@/page/profile/edit/soulmate/useSoulmateForm'

const { Content, Photo, PhotoHint, Row, Title, Flow, Change } = makeParts(tokens => ({
  Content: scrollView({ paddingBottom: 40 }),
  Photo: touchable({ alignItems: 'center', alignSelf: 'center', marginTop: 24 }),
  PhotoHint: text({ marginTop: 8, fontSize: 13, color: tokens['common-link'] }),
  Row: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16 }),
  Title: text({ fontSize: 15, fontWeight: '500', color: tokens['common-primary'] }),
  Flow: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingHorizontal: 16 }),
  Change: text({ fontSize: 14, color: tokens['common-link'] }),
}))

/** All that a member tells those who may become friends. */
export default function EditSoulmateInfo() {
  const context = usePageContext()
  // The tags are checked even when just the description or the switch has changed, since a save
  // sends all of them: with two tags it is refused.
  const { info, values, isChanged, set, submit } = useSoulmateForm({ fr: 'soulmate_edit', check: hasEnoughTags })
  // For is_rec, 0 alone means off. A tap makes 1 of 0, and 0 of any other number; a value the
  // server left out has become 1 in valuesOf.
  const { description, selected_tags, is_rec } = values
  // Undefined until a picture is broadcast, so that the stored avatar shows. After that the new
  // one wins, as info still holds the old address.
  const [newAvatar, setNewAvatar] = useState<string>()
  useBroadcast(userInfoChanged, ({ avatar, avatar_src }) => setNewAvatar(avatar_src || avatar))

  // Two quick taps make one event and one save. The event goes out before submit, so a tap that
  // the tag check refuses is tracked too.
  const save = useTapOnce(() => {
    ping({ event_name: 'profile.save_profile.click', ...context.req })
    submit()
  })
  // Serves both the link and the chips; the tag that a chip hands over is ignored.
  const openTags = useTapOnce(() => openRNPage(context, 'EditSoulmateTags'))
  const openAvatar = useTapOnce(() => openRNPage(context, 'EditSelfAvatar'))
  return (
    <SoulmateStep title="我的灵魂名片" info={info} isChanged={isChanged} onSave={save}>
      <Content keyboardShouldPersistTaps="handled">
        <Photo activeOpacity={0.8} accessibilityLabel="更换头像" onPress={openAvatar}>
          <Avatar shape="round" uri={newAvatar ?? info.data?.avatar} size={88} />
          <PhotoHint>更换头像</PhotoHint>
        </Photo>
        <TextRow
          title="自我描述"
          value={description}
          placeholder="说说你是怎样的人，想认识怎样的朋友"
          maxLength={500}
          onChangeText={description => set({ description })}
        />
        <Row>
          <Title>我的标签</Title>
          <Change accessibilityRole="button" onPress={openTags}>
            修改
          </Change>
        </Row>
        <Flow>
          {selected_tags.map(tag => (
            <InterestTagChip key={tag.id} tag={tag} isSelected highlight onPress={openTags} />
          ))}
        </Flow>
        <Row>
          <Title>把我推荐给合拍的人</Title>
          <SlideSwitch
            accessibilityLabel="把我推荐给合拍的人"
            switchOn={is_rec !== 0}
            onPress={() => set({ is_rec: is_rec === 0 ? 1 : 0 })}
          />
        </Row>
      </Content>
    </SoulmateStep>
  )
}
