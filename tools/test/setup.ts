import './countRenders'
import { cleanup } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { afterEach } from 'vitest'

NativeModules.KeltoNative ??= {}

afterEach(() => {
  cleanup()
  localStorage.clear()
})
