import { forRun } from '@/core/storage/runMemory'

const state = forRun(() => ({ allow_play: false }))

/** Whether the member has agreed to play videos. Until then, lists start only ads. */
export const AllowPlaySwitch = {
  get allow_play() {
    return state().allow_play
  },
}

export const changeAllowPlay = (value: boolean) => {
  state().allow_play = value
}
