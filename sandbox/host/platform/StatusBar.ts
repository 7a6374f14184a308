/*
 * Offers the status bar both as a component and as an object of functions. Both ways of setting
 * the style end in the host's StatusBarManager; without that module they do nothing.
 */
import { useEffect } from 'react'
import type { StatusBarProps } from 'react-native'
import { askPlatform } from './askPlatform'

const setBarStyle = (style: StatusBarProps['barStyle']) => askPlatform('StatusBarManager')?.setStyle(style ?? undefined)
const nothing = () => {}

/** The host draws the bar over the page; only the colour of its signs changes. */
export const StatusBar = Object.assign(
  function StatusBar({ barStyle }: StatusBarProps) {
    // Unmounting leaves the last style in place.
    useEffect(() => {
      if (barStyle) setBarStyle(barStyle)
    }, [barStyle])
    return null
  },
  {
    currentHeight: 24,
    setBarStyle,
    setBackgroundColor: nothing,
    setHidden: nothing,
    setTranslucent: nothing,
    setNetworkActivityIndicatorVisible: nothing,
    pushStackEntry: ({ barStyle }: StatusBarProps) => setBarStyle(barStyle),
    popStackEntry: nothing,
  },
)
