const rules: [isKept: (password: string) => boolean, complaint: string][] = [
  [(password) => password.length >= 8 && password.length <= 20, '密码长度应为8-20位'],
  [(password) => /[0-9]/.test(password), '需要包含数字'],
  [(password) => /[a-z]/.test(password), '需要包含小写字母'],
  [(password) => /[A-Z]/.test(password), '需要包含大写字母'],
];

/** What the doctor has to change first; nothing when the password will do. */
export function complaintAbout(password: string, repeated: string): string | undefined {
  if (password !== repeated) return '密码不一致，请重新输入！';
  return rules.find(([isKept]) => !isKept(password))?.[1];
}
