export const fwUpdateCaution = `Precaución
・La actualización puede tardar hasta 30\u00a0minutos en un teléfono Android
y hasta 90\u00a0minutos en un iPhone.
・Cargue bien el producto y el teléfono antes de empezar. La actualización no se inicia si al producto le queda poca batería.
・Mantenga el producto cerca del teléfono y esta aplicación abierta en la pantalla hasta que termine la actualización.
・No apague el producto, el teléfono ni su función Bluetooth durante la actualización. Guarde los auriculares en el estuche de carga o sáquelos solo cuando la aplicación se lo indique.
・No reproduzca música, no haga llamadas ni use otros dispositivos Bluetooth durante la actualización. El sonido del producto puede interrumpirse durante un tiempo.
・Si la actualización se interrumpe, es posible que el producto no funcione correctamente hasta que la repita. En ese caso, siga las instrucciones de la aplicación.
・Algunos ajustes del producto pueden volver a sus valores predeterminados. Una vez completada la actualización, no podrá volver al firmware anterior.`;
