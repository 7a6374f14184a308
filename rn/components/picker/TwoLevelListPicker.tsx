import { type ActiveLevels, LevelColumns } from '@/components/picker/LevelColumns'
import { type Entry, type QueryKeys, readLevels } from '@/components/picker/readLevels'

interface Props<Choice> {
  /** Entries of the first level, each with a list of those below it. */
  dataStore: readonly object[]
  queryKeys?: QueryKeys
  /** The entries chosen when the picker opens. */
  defaultActiveValue?: ActiveLevels
  /** Tells of entries as `{ name, value }`, not by their names alone. */
  isCbItem?: boolean
  /** An entry of the second level ends the choice. */
  onL2Change?: (choice: Choice) => void
  /** An entry of the first level has been opened. */
  onChange?: (choice: Partial<Choice>) => void
}

/**
 * Provinces and cities, professions and majors. The choice is told under the names of the levels:
 * `{ province: '浙江', city: '杭州' }`, or `{ profession: { name, value }, major: { name, value } }`.
 */
export function TwoLevelListPicker<Choice extends object = { province: string; city: string }>({
  dataStore,
  queryKeys,
  defaultActiveValue,
  isCbItem = queryKeys !== undefined,
  onL2Change,
  onChange,
}: Props<Choice>) {
  const { l1 = 'province', l2 = 'city' } = queryKeys ?? {}
  const tell = ({ name, value }: Entry) => (isCbItem ? { name, value } : name)
  return (
    <LevelColumns
      levels={readLevels(dataStore, queryKeys)}
      active={defaultActiveValue}
      onOpen={level => onChange?.({ [l1]: tell(level) } as Partial<Choice>)}
      onChoose={(level, item) => onL2Change?.({ [l1]: tell(level), [l2]: tell(item) } as Choice)}
    />
  )
}
