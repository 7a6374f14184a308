import './switches'
import './host'
import './bundles'
import '@fontsource-variable/noto-sans-sc'
import { createRoot } from 'react-dom/client'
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
host.open(switches.open)
// A route may lead to no page, such as that of a tracking record.
if (!host.pages.front) host.open(defaults.open)
followBackButton()
followFocus()
keepTouches()
forgetReplies()

// Or the first posts would stand there without their texts at first, and then jump.
bringRichText(RichTextView)
createRoot(document.getElementById('root') as HTMLElement).render(<Phone />)
