import { computed } from 'mobx'
import { useMemo } from 'react'
import { watchRecord } from '@/core/store/sharedRecord'

/** One value of a record, for an observer that the record's other changes shall not draw again. */
export const useRecordPart = <T extends object, Part>(record: T, part: (record: T) => Part) =>
  // biome-ignore lint/correctness/useExhaustiveDependencies: which value it is does not change
  useMemo(() => computed(() => part(watchRecord(record))), [record]).get()
