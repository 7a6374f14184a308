import { RadioOptionGroup } from '@/components/choice/RadioOptionGroup'

/** For callers who name it: `RadioOptionGroup` under another name. */
export const RadioItemGroup = RadioOptionGroup
