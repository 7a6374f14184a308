/*
 * Lays a button over the bottom edge of its container, on a ground that goes from clear to the
 * card colour of the theme. It takes no room in the flow, so the page scrolls or ends beneath it.
 */
import { StyleSheet } from 'react-native'
import { Button } from '@/components/button/Button'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ifIphoneX } from '@/core/device/screen'

interface Props {
  title?: string
  onPress?: () => void
}

const { Row } = makeParts(() => ({
  Row: view({
    flexDirection: 'row',
    justifyContent: 'center',
    paddingTop: 23,
    paddingHorizontal: 35,
    paddingBottom: ifIphoneX(30, 23),
  }),
}))

/**
 * Out of the flow and above its siblings.
 */
const styles = StyleSheet.create({ ground: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 1 } })

/** A button over the end of a page, whose last lines fade beneath it. */
export function BottomGradientButtonBar({ title, onPress }: Props) {
  // Has to be a six-digit hex colour, because two alpha digits are appended below: '#FFFFFF'
  // becomes '#FFFFFF00', the same colour fully clear.
  const ground = useTheme().tokens['bg-card']
  // An empty title counts as none. The theme hook stands above this return so that it runs on
  // every render.
  if (!title || !onPress) return null
  // `box-none` on both layers lets touches beside the button reach the page under it.
  return (
    <AngleGradient colors={[`${ground}00`, ground]} pointerEvents="box-none" style={styles.ground}>
      <Row pointerEvents="box-none">
        <Button type="button_l_exact_black_round" onClick={onPress}>
          {title}
        </Button>
      </Row>
    </AngleGradient>
  )
}
