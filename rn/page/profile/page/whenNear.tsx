import { type ComponentType, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useInView } from '@/core/exposure/useInView'
import { type LoadPage, lazyPage } from '@/core/page/lazyPage'

/** A module far down the page, which is loaded shortly before it can be seen. */
export function whenNear(load: LoadPage): ComponentType {
  const Module = lazyPage(load)

  // biome-ignore lint/correctness/noComponentHookFactories: modules are made once, when the page loads
  return function NearModule() {
    const [isNear, setIsNear] = useState(false)
    const view = useInView({ once: true, onShow: () => setIsNear(true) })
    if (isNear) return <Module />
    return (
      <View style={styles.place} pointerEvents="none">
        <View ref={view} style={styles.ahead} />
      </View>
    )
  }
}

const styles = StyleSheet.create({
  place: { height: 1 },
  ahead: { position: 'absolute', top: -800, bottom: 0, width: 1 },
})
