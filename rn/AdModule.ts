import { registerFixedScreens } from '@/core/page/registerScreens'

registerFixedScreens('AdModule', {})
