/*
 * Types the host's calls for registering and logging out; only registering answers, with JSON text
 * through a callback.
 */
import type { Json } from '@/core/host/Json'

type Register = (record: Json<{ infos: object }>, answer: (text: Json<{ result: string }>) => void) => void

export interface AccountMethods {
  register: Register
  /** What older hosts call `register`. */
  user_register: Register
  logout: () => void
  forceLogout: () => void
}
