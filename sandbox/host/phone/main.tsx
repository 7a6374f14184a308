import './switches'
import './host'
import './bundles'
import '@fontsource-variable/noto-sans-sc'
import { createRoot } from 'react-dom/client'
import { readTarget } from '../native/readTarget'
import { bringRichText } from '../platform/nativeViews'
import RichTextView from '../platform/RichTextView'
import { defaults } from '../Switches'
import { control } from './control'
import { followBackButton } from './followBackButton'
import { followFocus } from './followFocus'
import { forgetReplies } from './forgetReplies'
import { host } from './host'
import { keepTouches } from './keepTouches'
import { Phone } from './Phone'
import { switches } from './switches'

window.phone = control
// Whoever comes by a link finds the home when he goes back.
if (readTarget(switches.open).kind !== 'home') host.open(defaults.open)
host.open(switches.open)
followBackButton()
followFocus()
keepTouches()
forgetReplies()

// Or the first posts would stand there without their texts at first, and then jump.
bringRichText(RichTextView)
createRoot(document.getElementById('root') as HTMLElement).render(<Phone />)
