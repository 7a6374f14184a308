// The base bundle: it carries what the feature bundles share, and registers no screen.
import { setDefaultTextStyles } from '@/core/theme/Text'

declare const require: { context(folder: string, deep: boolean, files: RegExp): unknown }

/** Never called: what it names lies in this bundle, and runs when a screen first needs it. */
export const shared = () => [
  require.context('./core', true, /^(?!.*\.(test|samples|d)\.).*\.tsx?$/),
  require.context('./components', true, /^(?!.*\.(test|samples|d)\.).*\.tsx?$/),
  require.context('./styles', true, /^(?!.*\.(test|samples|d)\.).*\.tsx?$/),
  import('mobx-react-lite'),
  import('swr/infinite'),
  import('es-toolkit/compat/debounce'),
]

setDefaultTextStyles()
