import { type ComponentType, createContext, use, useState } from 'react'

type Stores = Record<string, object>

const StoresContext = createContext<Stores>({})

/** The component with stores of its own, made anew each time it mounts. What it draws reaches them by `useStore`. */
export function injectStore<Props extends object>(
  Inner: ComponentType<Props>,
  classes: Record<string, new () => object>,
) {
  return function WithStores(props: Props) {
    const outer = use(StoresContext)
    const [stores] = useState<Stores>(() => ({
      ...outer,
      ...Object.fromEntries(Object.entries(classes).map(([name, Store]) => [name, new Store()])),
    }))
    return (
      <StoresContext value={stores}>
        <Inner {...props} />
      </StoresContext>
    )
  }
}

/** The nearest store of that name: `useStore<RootStore>('rootStore')`. */
export function useStore<Store extends object>(name: string) {
  const store = use(StoresContext)[name]
  if (!store) throw new Error(`No store "${name}" above this component`)
  return store as Store
}
