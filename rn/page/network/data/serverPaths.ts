/** Where the network asks for what no other page asks for. */
export const serverPaths = {
  expandConfig: 'contact/exp_new/entry',
  expandRedTag: 'contact/exp_new/entry_red_dot',
} as const
