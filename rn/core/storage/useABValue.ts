import { askedOnce, useAskedOnce } from '@/core/storage/askedOnce'
import { getABTest } from '@/core/storage/hostConfig'

const experiments = askedOnce(name => getABTest(name))

/** The value of an experiment, once the host has given it. It may be a number or its text. */
export const useABValue = (name: string) => ({ value: useAskedOnce(experiments, name) })
