/*
 * Draws the row of circles that scrolls sideways, with the open one framed and a dot on those with
 * news, and an entry at the end that adds a job. A tap hands the circle's id to the store, which
 * does the switching; the row then redraws from selectedWebcid. Sizes follow the width of the
 * window, so the sheet is made anew when that or the theme changes.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useMemo } from 'react'
import { Image, Pressable, ScrollView, StyleSheet, UIManager, useWindowDimensions, View } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'
import { isIOS } from '@/core/device/isIOS'
import { Text } from '@/core/theme/Text'
import type { ThemeTokens } from '@/core/theme/Theme'
import { useTapOnce } from '@/core/util/useTapOnce'
import { countOf } from '@/page/content/circle/circleBadges'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import { getCircleHeaderLayoutMetrics, scaleCircleHeaderSize } from '@/page/content/circle/company/circleHeaderSizes'
import { openEditWorkExp } from '@/page/person/editExperience'
import { type CircleEntrance, entranceId } from '@/page/record/circle/CircleEntrance'

/** The circles of the member: a tap goes to another one, and a new job brings one more. */
export const CircleHeader = observer(function CircleHeader() {
  const circle = useCircle()
  const { tokens } = useTheme()
  const { width } = useWindowDimensions()
  // Building the sheet scales every size, so it is kept until the tokens or the width change, not
  // rebuilt for each new badge.
  const styles = useMemo(() => makeSheet(tokens, width), [tokens, width])
  useEffect(() => {
    if (isIOS()) UIManager.setLayoutAnimationEnabledExperimental?.(true)
  }, [])
  // Wrapped in a function of its own so that nothing of the press event reaches openEditWorkExp as
  // an argument.
  const addJob = useTapOnce(() => openEditWorkExp())

  const { companys, selectedWebcid, circleBadgeData } = circle
  // One badge with a count above zero is enough. The kind of badge does not matter here, unlike in
  // CircleFreshness.comeBack, which passes over quiet ones; a dot therefore does not mean that a
  // return will refresh the posts.
  const hasNews = (id: string) => circleBadgeData.some(badge => countOf(badge, id) > 0)
  // A tap on the circle that is already open does nothing, so its list is not loaded again. The
  // second argument tells the store whether this is a joined circle: true with a combo_circle_id,
  // false when that is missing or zero.
  const choose = (entrance: CircleEntrance) => {
    const id = entranceId(entrance)
    if (id !== selectedWebcid) circle.switchCircle(id, Boolean(entrance.combo_circle_id))
  }
  // The key of the ScrollView comes from the window width. When it changes, React mounts a new
  // one, and the old scroll position goes with the old one.
  return (
    <View style={styles.headerWrapper}>
      <ScrollView
        key={getCircleHeaderLayoutMetrics(width).scrollViewKey}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.container}
      >
        {companys.map(entrance => {
          // The same id serves as key, for the selection, for the badges and for the switch.
          // Reading another field of the entrance in one of these places would let them drift
          // apart.
          const id = entranceId(entrance)
          const isActive = id === selectedWebcid
          return (
            <Pressable
              key={id}
              style={styles.circleItem}
              accessibilityRole="tab"
              accessibilityState={{ selected: isActive }}
              onPress={() => choose(entrance)}
            >
              {entrance.icon ? <Image source={{ uri: entrance.icon }} style={styles.circleIcon} /> : null}
              <Text style={[styles.circleName, isActive && styles.circleNameActive]}>{entrance.name}</Text>
              {isActive && <View style={styles.iconWrapperActive} pointerEvents="none" />}
              {hasNews(id) && <View style={styles.badge} />}
            </Pressable>
          )
        })}
        <Pressable style={styles.circleItem} accessibilityLabel="添加工作经历" onPress={addJob}>
          <Text style={styles.addIcon}>＋</Text>
        </Pressable>
      </ScrollView>
      <View style={styles.gradientMask} pointerEvents="none" />
    </View>
  )
})

/**
 * Takes the theme and width as arguments and stays outside the component, so the result depends on
 * nothing but these two.
 */
function makeSheet(tokens: ThemeTokens, width: number) {
  // Takes a size of the design and fits it to the window. New sizes should pass through it too, or
  // they would stay fixed while their neighbours scale.
  const size = (design: number) => scaleCircleHeaderSize(design, width)
  // The frame of the open circle and the dot are laid over the entry in absolute position, so they
  // take no room and the row does not shift when they come or go. Names are bold in both states
  // for the same reason: only the colour changes.
  return StyleSheet.create({
    headerWrapper: { zIndex: 10, backgroundColor: tokens['bg-page'] },
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: size(8),
      paddingHorizontal: size(16),
      paddingVertical: size(8),
      backgroundColor: tokens['bg-page'],
    },
    gradientMask: {
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      width: size(8),
      backgroundColor: tokens['bg-page'],
      opacity: 0.6,
    },
    circleItem: {
      flexDirection: 'row',
      alignItems: 'center',
      height: size(36),
      paddingHorizontal: size(8),
      borderRadius: size(8),
      backgroundColor: tokens['bg-card'],
    },
    circleIcon: {
      width: size(20),
      height: size(20),
      marginRight: size(8),
      borderRadius: size(4),
      borderWidth: size(isIOS() ? 0.5 : 2),
      borderColor: 'rgba(0,0,0,0.1)',
    },
    addIcon: {
      width: size(21),
      height: size(14),
      fontSize: size(14),
      lineHeight: size(14),
      textAlign: 'center',
      opacity: 0.6,
      color: tokens['common-primary'],
    },
    circleName: { fontSize: size(14), fontWeight: 'bold', color: tokens['common-primary'] },
    iconWrapperActive: {
      ...StyleSheet.absoluteFill,
      borderWidth: size(1),
      borderRadius: size(8),
      borderColor: 'rgba(25, 99, 255, 0.7)',
    },
    circleNameActive: { fontWeight: 'bold', color: tokens['common-blue'] },
    badge: {
      position: 'absolute',
      top: size(-2),
      right: size(4),
      width: size(6),
      height: size(6),
      borderRadius: size(3),
      backgroundColor: tokens['common-red'],
    },
  })
}
