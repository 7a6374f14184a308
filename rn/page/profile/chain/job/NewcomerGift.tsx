/*
 * Draws the gift panel with its picture and two ways on, claiming and the home page. It keeps no
 * state: `visible` comes from the caller, and every tap is only reported through a callback.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { ModalPanel } from '@/components/overlay/ModalPanel'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import gift from '@/resource/profile/guide/newcomerGift.png'

/**
 * No callback hides the panel by itself. The caller has to close its page or set `visible` to
 * false.
 */
interface Props {
  visible: boolean
  onClaim: () => void
  onHome: () => void
  /** It was closed without a choice. */
  onClose: () => void
}

/**
 * The picture's height follows from its width: 273 on a card 361 wide, about 245 on one of 324,
 * which is 90% of 360. A fixed height would break that ratio. The negative margin lifts it 20
 * above the card's edge.
 */
const { Card, Picture, Claim, ClaimText, Home, HomeText } = makeParts(tokens => ({
  Card: view({
    alignSelf: 'center',
    alignItems: 'center',
    width: '90%',
    maxWidth: 361,
    marginBottom: 120,
    paddingBottom: 20,
    borderRadius: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Picture: image({
    width: '100%',
    height: undefined,
    aspectRatio: 361 / 273,
    marginTop: -20,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  }),
  Claim: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 200,
    height: 44,
    marginTop: 24,
    borderRadius: 22,
    backgroundColor: '#EDCD9F',
  }),
  ClaimText: text({ fontSize: 14, fontWeight: 'bold', color: '#573300' }),
  Home: touchable({ flexDirection: 'row', alignItems: 'center', gap: 2, marginTop: 4, padding: 12 }),
  HomeText: text({ fontSize: 13, color: tokens['common-secondary'] }),
}))

/** What a new member gets for having said what work is looked for. */
export function NewcomerGift({ visible, onClaim, onHome, onClose }: Props) {
  // The icon takes its colour as a prop, out of reach of the styles above, so the token is read
  // here.
  const { tokens } = useTheme()
  return (
    <ModalPanel visible={visible} onClose={onClose} hasCloser>
      <Card>
        <Picture source={gift} accessibilityLabel="新人福利" />
        <Claim activeOpacity={0.8} onPress={onClaim}>
          <ClaimText>领取新人福利</ClaimText>
        </Claim>
        <Home activeOpacity={0.6} onPress={onHome}>
          <HomeText>进入首页</HomeText>
          <IconPicture kind="right" size={10} color={tokens['common-secondary']} />
        </Home>
      </Card>
    </ModalPanel>
  )
}
