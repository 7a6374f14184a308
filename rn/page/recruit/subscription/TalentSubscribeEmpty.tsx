/*
 * Fills the place of a list that has no subscriptions yet with a picture, two lines of text and a
 * button. The button only calls `handleAddSubscribe`; what adding means is up to the parent.
 */
import { useWindowDimensions } from 'react-native'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import { isIphoneX } from '@/core/device/screen'
import picture from '@/resource/kit/state/emptyPage.png'

interface Props {
  handleAddSubscribe: () => void
}

const { Block, Column, Picture, Title, Words, Add } = makeParts(tokens => ({
  Block: view({ paddingTop: 30, paddingBottom: isIphoneX() ? 125 : 40, backgroundColor: tokens['bg-card'] }),
  Column: view({ alignItems: 'center', justifyContent: 'center' }),
  Picture: image({ width: 120, height: 120 }),
  Title: text({ marginTop: 8, fontSize: 16, fontWeight: '500', lineHeight: 22, color: tokens['common-primary'] }),
  Words: text({ marginTop: 8, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
  Add: part(Button, { width: 200, height: 44, marginTop: 24, alignSelf: 'center' }),
}))

/** For who has not said yet whom to look for. */
export function TalentSubscribeEmpty({ handleAddSubscribe }: Props) {
  // Half the window less 60, so a window of 800 gives 340. It is only a minimum: the picture,
  // texts and button with their margins take 246 at normal text size, so they are centred in the
  // spare room of a tall window and set the height themselves in a low one. The hook renders again
  // when the window changes its size.
  const height = useWindowDimensions().height / 2 - 60
  return (
    <Block>
      <Column style={{ minHeight: height }}>
        <Picture source={picture} resizeMode="contain" />
        <Title>人才订阅</Title>
        <Words> 添加订阅，接受最新人才动态</Words>
        <Add type="button_xl_block_black_round" pressThrottle={500} onClick={handleAddSubscribe}>
          立即添加
        </Add>
      </Column>
    </Block>
  )
}
