/** The filled web forms, each by what it was filled for, such as "task-12". */
export const createFilledForms = () => new Map<string, Record<string, string>>();
