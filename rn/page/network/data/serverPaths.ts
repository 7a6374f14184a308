/** Where the network asks for what no other page asks for. */
export const serverPaths = {
  expandConfig: 'contact/exp_new/entry',
  expandRedTag: 'contact/exp_new/entry_red_dot',
  cardWipe: 'sdk/network/card_wipe',
  orbitAvatars: 'sdk/network/random_avatars',
  soulmates: 'sdk/network/soulmate/list',
  soulmateCard: 'sdk/network/soulmate/card',
  soulmateIntention: 'sdk/network/soulmate/intention',
  soulmateExposure: 'sdk/network/soulmate/exposure',
  changeCircle: 'sdk/profile/change_acquaint_friend',
  collectedPeople: 'sdk/profile/collect/contact/list',
  watchedPeople: 'sdk/profile/special_attention/list',
  saveWatching: 'sdk/profile/special_attention/save',
} as const
