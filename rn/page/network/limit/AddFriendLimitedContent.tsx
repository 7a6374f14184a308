/*
 * Draws the offer of a membership: a picture with a title, a text, a button to the member centre
 * and a link to the quota popup. The scene picks the words from limitScenes and also goes to
 * openMemberCentre. The popup is part of this content and opens over it by local state.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { useTapOnce } from '@/core/util/useTapOnce'
import { AddFriendQuotaPopup } from '@/page/network/limit/AddFriendQuotaPopup'
import { getImageSizeStyle } from '@/page/network/limit/getImageSizeStyle'
import { limitScenes } from '@/page/network/limit/limitScenes'
import { openMemberCentre } from '@/page/network/open/openMemberCentre'
import people from '@/resource/kit/scene/network.png'

interface Props {
  /**
   * Has to be a key of limitScenes. With another one, or with none, nothing is drawn at all.
   */
  scene?: string
  pay_button_text?: string
  figure?: number
  /** The member goes on to the offer. */
  onPay?: () => void
}

/**
 * Scene gets its size from getImageSizeStyle, and Picture fills it behind Title. In a window 375
 * wide that is 343 by about 193.
 */
const { Body, Scene, Picture, Title, Words, Quota, QuotaText } = makeParts(tokens => ({
  Body: view({ alignItems: 'center', paddingHorizontal: 16 }),
  Scene: view({ justifyContent: 'center' }),
  Picture: image({ ...StyleSheet.absoluteFill, width: '100%', height: '100%' }),
  // The people of the picture stand at its right.
  Title: text({
    width: '44%',
    paddingLeft: 8,
    fontSize: 20,
    lineHeight: 30,
    fontWeight: '600',
    color: tokens['common-primary'],
  }),
  Words: text({
    marginTop: 8,
    marginBottom: 24,
    paddingHorizontal: 8,
    fontSize: 14,
    lineHeight: 22,
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
  Quota: touchable({ justifyContent: 'center', height: 44, paddingHorizontal: 16 }),
  QuotaText: text({ fontSize: 13, color: tokens['common-tertiary'] }),
}))

/**
 * Body centres its children, which would shrink the button to its label without this.
 */
const wide = { alignSelf: 'stretch' } as const

/** Says what a membership would help with, in one of four scenes. */
export function AddFriendLimitedContent({ scene = '', pay_button_text = '去开通', figure = 0, onPay }: Props) {
  const [isQuotaOpen, openQuota] = useState(false)
  // A quick second tap must not open the member centre twice. The centre is asked for first, and
  // only then may the owner close the sheet around this content.
  const pay = useTapOnce(() => {
    openMemberCentre(scene)
    onPay?.()
  })
  const content = limitScenes.get(scene)
  // Stands below the hooks, because React needs them to run in the same order on each render.
  if (!content) return null

  return (
    <Body>
      <Scene style={getImageSizeStyle()}>
        <Picture source={people} resizeMode="cover" />
        <Title accessibilityRole="header">{content.title}</Title>
      </Scene>
      <Words>{content.text(figure)}</Words>
      <Button type="button_xl_block_gold_round" style={wide} onClick={pay}>
        {pay_button_text}
      </Button>
      <Quota onPress={() => openQuota(true)}>
        <QuotaText>查看我的好友额度</QuotaText>
      </Quota>
      <AddFriendQuotaPopup visible={isQuotaOpen} onClose={() => openQuota(false)} />
    </Body>
  )
}
