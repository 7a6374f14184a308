/*
 * Loads the panel's font and mounts Desk into the element with the id desk.
 */
import '@fontsource-variable/noto-sans-sc'
import { createRoot } from 'react-dom/client'
import { Desk } from './Desk'

createRoot(document.getElementById('desk') as HTMLElement).render(<Desk />)
