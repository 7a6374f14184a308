/*
 * Shows a short notice that slides down 34 points, rests and slides back, then draws nothing more.
 * An empty or absent text mounts nothing. While the page state is `running`, an effect drives one
 * animated value that moves the box, and only a motion that ran to its end removes it.
 */
import { use, useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, image } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { PageStateContext } from '@/core/page/PageStateContext'
import { themes } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'

interface Props {
  /** A picture's address. */
  icon?: string
  text?: string
}

const { Box, Icon } = makeParts(() => ({
  Box: animatedView({
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    maxWidth: '90%',
    height: 28,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: '#FCF6ED',
  }),
  Icon: image({ width: 12, height: 12, marginRight: 5 }),
}))

const textStyle = { flexShrink: 1, fontFamily: 'PingFangSC-Regular', fontSize: 13, color: '#724804' }

/** A line that drops in, waits and withdraws, once. It waits for its page to be in front. */
export const SlideDownTip = ({ icon, text }: Props) => (text ? <Tip icon={icon} text={text} /> : null)

function Tip({ icon, text }: { icon?: string; text: string }) {
  const { appState } = use(PageStateContext)
  const [isGone, setGone] = useState(false)
  // Held in state so that every render uses the same value; a new one would cut the box off from
  // the motion under way.
  const [translateY] = useState(() => new Animated.Value(0))

  useEffect(() => {
    if (appState !== 'running') return
    const move = (toValue: number) =>
      Animated.timing(translateY, { toValue, duration: 1500, easing: Easing.elastic(0.8), useNativeDriver: true })
    // 1500 down, 800 of rest and 1500 back: 3800 ms in all.
    const motion = Animated.sequence([move(34), Animated.delay(800), move(0)])
    // `stop()` ends the motion with `finished` false, so a page that is left midway keeps its tip,
    // and the sequence starts again on return.
    motion.start(({ finished }) => finished && setGone(true))
    return () => motion.stop()
  }, [translateY, appState])

  if (isGone) return null
  return (
    <Box style={{ transform: [{ translateY }] }}>
      {icon ? <Icon source={{ uri: icon }} /> : null}
      {/* The ground is light in both modes. */}
      <ThemeContext value={themes.light}>
        <DrefLegacyText text={text} numberOfLines={1} style={textStyle} />
      </ThemeContext>
    </Box>
  )
}
