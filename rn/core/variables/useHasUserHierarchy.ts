/*
 * True for "1" or 1; while no answer is there, undefined becomes NaN and gives false.
 */
import { useVersionGate } from '@/core/variables/useVersionGate'

export const useHasUserHierarchy = () => Number(useVersionGate('has_user_hierarchy').value) === 1
