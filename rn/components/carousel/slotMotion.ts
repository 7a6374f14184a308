import { Animated } from 'react-native'

export interface SlotConfig {
  left: number
  top: number
  width: number
  height: number
  /** The moments of a turn, from 0 to 1, at which an avatar passes the points on its way to the next slot. */
  input_range: number[]
  /** Distances from the slot, and the avatar's width there. */
  path_points: readonly { x: number; y: number; width: number }[]
}

/** How the avatars move while the plan advances by one. Each turn has values of its own, which begin anew. */
export function makeSlotMotion(position_configs: readonly SlotConfig[], base_size: number) {
  const progress_anim = new Animated.Value(0)
  return {
    progress_anim,
    /** Of the avatar that leaves the first slot. */
    opacity_anim: progress_anim.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
    slot_interpolations: position_configs.map(({ input_range, path_points }) => {
      const along = (outputRange: number[]) => progress_anim.interpolate({ inputRange: input_range, outputRange })
      return {
        translate_x_anim: along(path_points.map(({ x }) => x)),
        translate_y_anim: along(path_points.map(({ y }) => y)),
        scale_anim: along(path_points.map(({ width }) => width / base_size)),
      }
    }),
  }
}
