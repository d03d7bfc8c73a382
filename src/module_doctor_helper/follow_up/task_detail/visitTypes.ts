/** How a visit is made, by the server's numbers. */
export const visitTypes = { phone: 1, online: 2 } as const;
