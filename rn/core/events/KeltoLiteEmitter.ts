import { tellAll } from '@/core/events/tellAll'

type Handler = (payload: unknown) => void

const handlers = new Map<string, readonly Handler[]>()

const handlersOf = (name: string) => handlers.get(name) ?? []

/** Events that never leave the script layer. A handler stays until `off`. */
export const KeltoLiteEmitter = {
  on<Payload = void>(name: string, handler: (payload: Payload) => void) {
    handlers.set(name, [...handlersOf(name), handler as Handler])
  },

  off<Payload = void>(name: string, handler: (payload: Payload) => void) {
    // Two owners may have given the same function: each takes back its own.
    const at = handlersOf(name).indexOf(handler as Handler)
    handlers.set(
      name,
      handlersOf(name).filter((_, index) => index !== at),
    )
  },

  emit: (name: string, payload?: unknown) => tellAll(name, handlersOf(name), payload),
}
