// All samples as one screen. No bundle of the product carries it.
import { Text } from 'react-native'
import { RenderGuard } from '@/components/page/RenderGuard'
import type { Samples } from '@/components/sample/Samples'
import { registerComponent } from '@/core/page/registerComponent'

interface SampleFiles {
  (file: string): { default: Samples | Samples[] }
  keys: () => string[]
}
declare const require: { context(folder: string, deep: boolean, files: RegExp): SampleFiles }

registerComponent('KitSamples', () => {
  // The bundler resolves this call while it builds, so its arguments have to stay literals.
  const files = require.context('../../rn', true, /\.samples\.tsx$/)
  // A file's default export is one set of samples or a list of them; flatMap takes both.
  const samples = files.keys().flatMap(file => files(file).default)
  // Each state has its own guard, so the text for a failure names the very state.
  return samples.flatMap(({ name, states }) =>
    Object.entries(states).map(([state, element]) => (
      <RenderGuard key={`${name} ${state}`} name={name} renderError={() => <Text>{`Failed: ${name}, ${state}`}</Text>}>
        {element}
      </RenderGuard>
    )),
  )
})
