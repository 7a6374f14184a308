/*
 * Times the mount and removal of a screen of twenty texts inside rootWrapper against the same
 * screen on its own, so the difference is what the wrapper costs.
 */
import { cleanup, render } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Text } from 'react-native'
import { rootWrapper } from '@/core/page/rootWrapper'
import { compareTimes, row } from './row'

const texts = Array.from({ length: 20 }, (_, index) => `第 ${index + 1} 行`)
const Screen = () => texts.map(text => <Text key={text}>{text}</Text>)
/**
 * Wrapped once when the module loads, so the wrapping itself is not timed.
 */
const Root = rootWrapper(Screen, 'Screen')

const openAndClose = (screen: ReactNode) => {
  render(screen)
  cleanup()
}

/** Against what the screen draws, without a page around it. */
row('opening a screen, ms', () =>
  compareTimes(
    () => openAndClose(<Root auth_info={{ u: '1001' }} req={{ component: 'Screen' }} react_id="1" />),
    () => openAndClose(<Screen />),
  ),
)
