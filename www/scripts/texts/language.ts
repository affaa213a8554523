export async function loadTexts(_code?: string): Promise<void> {}
