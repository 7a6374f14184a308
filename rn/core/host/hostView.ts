import { type HostComponent, requireNativeComponent, UIManager } from 'react-native'

const views = new Map<string, HostComponent<object>>()

/** A view that the host draws, or null on hosts that have none of the name. The platform takes each name once only. */
export function hostView<Props extends object>(name: string): HostComponent<Props> | null {
  if (!UIManager.hasViewManagerConfig(name)) return null

  let view = views.get(name)
  if (!view) {
    view = requireNativeComponent(name)
    views.set(name, view)
  }
  return view as HostComponent<Props>
}
