/*
 * Shows a fixed picture, a heading and a line of text to confirm a subscription, with no props,
 * state or actions.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { vw393 } from '@/components/scale/design750'
import bird from '@/resource/kit/state/emptyPage.png'

/**
 * Sizes go through vw393 to keep their proportions to each other. A bare number among them would
 * not follow.
 */
const { Column, Picture, Title, Words } = makeParts(tokens => ({
  Column: view({ alignItems: 'center', marginTop: vw393(60) }),
  Picture: image({ width: vw393(150), height: vw393(150) }),
  Title: text({ fontSize: vw393(16), fontWeight: '600', color: tokens['common-primary'] }),
  Words: text({ marginTop: vw393(4), fontSize: vw393(14), color: tokens['common-secondary'] }),
}))

/** After the first subscription. */
export const SubscribeSuccessView = () => (
  <Column>
    <Picture source={bird} resizeMode="contain" />
    <Title accessibilityRole="header">订阅成功</Title>
    <Words>当有合适的职位会第一时间通知你</Words>
  </Column>
)
