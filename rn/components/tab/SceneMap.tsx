import type { ComponentType } from 'react'

interface Scene {
  route: { key: string }
}

/** Gives a function that draws the component of a tab's key, and nothing for an unknown one. */
export const SceneMap =
  (scenes: Record<string, ComponentType<Scene>>) =>
  ({ route }: Scene) => {
    const Scene = scenes[route.key]
    return Scene ? <Scene key={route.key} route={route} /> : null
  }
