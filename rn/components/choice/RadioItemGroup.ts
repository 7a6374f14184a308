import { RadioOptionGroup } from '@/components/choice/RadioOptionGroup'

export const RadioItemGroup = RadioOptionGroup
