/** The host's page for reports; 3 stands for a real-name post. */
export const complainRoute = (id: unknown) => `vornkelto://complain?complain_id=${id}&type=3`
